/*
 * Runs the import and content checks, prints all faults and sets exit code 1 if there are any.
 */
import { checkContent } from './content';
import { checkProjectImports } from './imports';
import { report } from './report';

const faults = [...checkProjectImports(), ...(await checkContent())];
report(faults);
console.log(faults.length ? `${faults.length} faults` : 'imports and content are in order');
process.exitCode = faults.length ? 1 : 0;
