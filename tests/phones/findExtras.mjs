// Prints which fields of each route's answer are marked `@extra` in the records:
// { "GET /catTennis/info": { "catTennisInfo": { "bestPoints": true } } }.
// A list appears as one of its entries, and a route that is extra as a whole as `true`.
// Another back end with the same protocol may lack all of these: on iOS, `phone.ts` tests the app without them.
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { API, SymbolFlags } from 'typescript/sync';

const api = new API();
const rootFiles = readdirSync('src/api', { recursive: true })
  .filter((file) => file.endsWith('records.ts'))
  .map((file) => resolve('src/api', file));
const [{ program, checker }] = api
  .createSnapshot({ createPrograms: [{ rootFiles, compilerOptions: { strict: true } }] })
  .getProjects();

const isExtra = (property) => checker.getJsDocTagsOfSymbol(property).some(({ name }) => name === 'extra');
const known = new Map();

/** Returns undefined for a type without extras. */
function extrasOf(type) {
  const whole = checker.getNonNullableType(type);
  if (!known.has(whole.id)) known.set(whole.id, findExtras(whole));
  return known.get(whole.id);
}

function findExtras(type) {
  if (type.isUnionType())
    return toObject(type.getTypes().flatMap((one) => Object.entries(extrasOf(one) ?? {})));
  if (!type.isObjectType() && !type.isIntersectionType()) return undefined;
  if (checker.isArrayLikeType(type)) return extrasOf(checker.getIndexInfosOfType(type)[0].valueType);
  const parts = checker.getPropertiesOfType(type).map((property) => {
    if (!isExtra(property)) return [property.name, extrasOf(checker.getTypeOfSymbol(property))];
    if (!(property.flags & SymbolFlags.Optional))
      throw new Error(`${property.name} is extra: make it optional`);
    return [property.name, true];
  });
  return toObject(parts.filter(([, extras]) => extras));
}

const toObject = (parts) => (parts.length > 0 ? Object.fromEntries(parts) : undefined);

const areas = rootFiles
  .flatMap((file) => checker.getExportsOfModule(checker.getSymbolAtLocation(program.getSourceFile(file))))
  .filter(({ name }) => name.endsWith('Endpoints'));
const routes = areas.flatMap((area) => checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(area)));
const extras = routes.map((route) => [
  route.name,
  isExtra(route) || extrasOf(checker.getTypeOfPropertyOfType(checker.getTypeOfSymbol(route), 'reply')),
]);
console.log(JSON.stringify(Object.fromEntries(extras)));
api.close();
