import { type ParseArgsConfig, parseArgs } from 'node:util';

/** Ends the command with a sentence that helps. */
export function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

/** What the command line says. One that can't be understood ends the command with the usage. */
export function commandLine<Config extends ParseArgsConfig>(config: Config, usage?: string) {
  try {
    return parseArgs(config);
  } catch (error) {
    const options = Object.keys(config.options ?? {}).map((name) => `--${name}`);
    console.error((error as Error).message.split('. ')[0]);
    stop(usage ?? `There are these options: ${options.join(', ')}`);
  }
}
