import { type ParseArgsConfig, parseArgs } from 'node:util';

type Option = NonNullable<ParseArgsConfig['options']>[string] & { help: string };
interface Command extends ParseArgsConfig {
  options: Record<string, Option>;
}

/** Reads the command line. `--help`, or an option that there isn't, shows what there is, and ends the program. */
export function readOptions<T extends Command>(command: T): ReturnType<typeof parseArgs<T>> {
  const isAsked = process.argv.includes('--help');
  try {
    if (!isAsked) return parseArgs(command);
  } catch (error) {
    console.error(`${(error as Error).message.split('. ')[0]}\n`);
  }
  const options = Object.entries(command.options).map(([name, option]) => [nameOf(name, option), option] as const);
  const width = Math.max(...options.map(([name]) => name.length));
  for (const [name, { help, default: usual }] of options)
    console.log(`  ${name.padEnd(width)}  ${help}${typeof usual === 'string' ? ` (${usual})` : ''}`);
  process.exit(isAsked ? 0 : 2);
}

const nameOf = (name: string, { type, default: usual }: Option): string => {
  if (type === 'string') return `--${name} …`;
  return usual === true ? `--no-${name}` : `--${name}`;
};

/** Ends the program with all names that there are when somebody asks for another one. */
export function checkChoice(option: string, name: string | undefined, names: readonly string[]): void {
  if (!name || names.includes(name)) return;
  console.error(`--${option} ${name}: there is only ${names.join(', ')}`);
  process.exit(2);
}
