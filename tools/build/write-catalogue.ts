import { writeCatalogue } from './catalogue';

// For the compiler, which has no plugins.
try {
  writeCatalogue();
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
