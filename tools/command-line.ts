import { type ParseArgsConfig, parseArgs } from 'node:util';

/** What the command line says. One that can't be understood ends the command with the usage. */
export function commandLine<Config extends ParseArgsConfig>(config: Config, usage?: string) {
  try {
    return parseArgs(config);
  } catch (error) {
    const options = Object.keys(config.options ?? {}).map((name) => `--${name}`);
    console.error((error as Error).message.split('. ')[0]);
    console.error(usage ?? `There are these options: ${options.join(', ')}`);
    process.exit(1);
  }
}
