// Prints what another back end with the same protocol knows of each endpoint, as the records describe it:
// { "GET /catTennis/info": { "input": {}, "extras": { "catTennisInfo": { "bestPoints": true } } } }.
// `input`: the request's fields without those marked `@extra`. `extras`: the fields of the answer that are marked `@extra`.
// `isExtra`: the whole endpoint is. A list appears as one of its entries, and what has no named fields as `true`.
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { API, SymbolFlags, TypeFlags } from 'typescript/sync';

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

/** The fields that are not extra. */
function fieldsOf(type) {
  if (type.flags & TypeFlags.Void) return {};
  const whole = checker.getNonNullableType(type);
  if (checker.isArrayLikeType(whole)) return fieldsOf(checker.getIndexInfosOfType(whole)[0].valueType);
  if (whole.isUnionType()) {
    const members = whole.getTypes().map(fieldsOf);
    return members.includes(true) || Object.assign({}, ...members);
  }
  if (!whole.isObjectType() && !whole.isIntersectionType()) return true;
  if (checker.getIndexInfosOfType(whole).length > 0) return true;
  const known = checker.getPropertiesOfType(whole).filter((property) => !isExtra(property));
  return Object.fromEntries(
    known.map((property) => [property.name, fieldsOf(checker.getTypeOfSymbol(property))]),
  );
}

const areas = rootFiles
  .flatMap((file) => checker.getExportsOfModule(checker.getSymbolAtLocation(program.getSourceFile(file))))
  .filter(({ name }) => name.endsWith('Endpoints'));
const routes = areas.flatMap((area) => checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(area)));
const endpoints = routes.map((route) => {
  const endpoint = checker.getTypeOfSymbol(route);
  const input = fieldsOf(checker.getTypeOfPropertyOfType(endpoint, 'input'));
  const extras = extrasOf(checker.getTypeOfPropertyOfType(endpoint, 'reply'));
  return [route.name, { input, extras, isExtra: isExtra(route) }];
});
console.log(JSON.stringify(Object.fromEntries(endpoints)));
api.close();
