import { drawAll } from './draw-all';

const { bundles, errors } = await drawAll();
for (const { bundle, pictures, bytes, changed } of bundles) {
  if (changed) console.log(`${bundle}: ${pictures} pictures, ${(bytes / 1024).toFixed(1)} KB`);
}
const cards = bundles.flatMap((bundle) => bundle.cards).length;
console.log(
  `${bundles.length} bundles up to date, ${cards} pictures are cards (build/art/cards.txt)`,
);
for (const error of errors) console.error(error);
if (errors.length > 0) process.exitCode = 1;
