import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '_expo/static/js/web';
/** Beside the first one. More of them gain nothing. */
const PARTS = 3;
/** Most of what a script brings is run as it arrives. Compiled while it loads, it doesn't keep the page waiting. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

interface Module {
  code: string;
  needs: number[];
}

/**
 * Cuts the script of a web build into parts that a browser loads and compiles side by side. The first one holds what
 * the app's entry imports first, and runs it while the others are still on their way.
 */
export function cutIntoParts(out: string): void {
  const folder = join(out, SCRIPTS);
  const page = join(out, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, entry] = /<script src="[^"]*\/([^"/]+)" defer><\/script>/.exec(html) ?? [];
  if (!tag || !entry) throw new Error('The page loads no script');

  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    if (name !== entry) writeFileSync(file, COMPILE_AHEAD + readFileSync(file, 'utf8'));
  }
  const names = partsOf(readFileSync(join(folder, entry), 'utf8')).map((part, i) => {
    const name = entry.replace('.js', `.${i}.js`);
    writeFileSync(join(folder, name), COMPILE_AHEAD + part);
    return name;
  });
  rmSync(join(folder, entry));
  writeFileSync(page, html.replace(tag, names.map((name) => tag.replace(entry, name)).join('\n  ')));
}

function partsOf(script: string): string[] {
  // The bundler's own code comes first, then each module from the start of a line, then the calls that run some.
  const [own = '', ...pieces] = script.split(/^(?=__[dr]\()/m);
  const modules = new Map<number, Module>();
  const calls: string[] = [];
  for (const code of pieces) {
    const [, id, needs] = /,(\d+),(\[[\d,]*\]|\{"[^\n]*\})\);\s*$/.exec(code) ?? [];
    if (id && needs) modules.set(Number(id), { code, needs: Object.values(JSON.parse(needs)).filter(isId) });
    else calls.push(code);
  }

  const first = new Set<number>();
  const take = (id: number) => {
    if (first.has(id)) return;
    first.add(id);
    modules.get(id)?.needs.forEach(take);
  };
  const start = modules.get(0)?.needs[0];
  // A bundler without its patch doesn't say what the first page needs.
  if (start === undefined) return [script];
  take(start);

  const early = [...first].map((id) => modules.get(id)?.code).join('');
  const rest = [...modules].filter(([id]) => !first.has(id)).map(([, { code }]) => code);
  const size = rest.join('').length / PARTS;
  const parts = Array<string>(PARTS).fill('');
  let length = 0;
  for (const code of rest) {
    parts[Math.floor(length / size)] += code;
    length += code.length;
  }
  parts[PARTS - 1] += `\n${calls.join('')}`;
  return [`${own}${early}\n__r(${start});`, ...parts];
}

function isId(value: unknown): value is number {
  return typeof value === 'number';
}
