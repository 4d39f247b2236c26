import { writeCatalogue } from './catalogue';

// For the compiler, which has no plugins.
writeCatalogue();
