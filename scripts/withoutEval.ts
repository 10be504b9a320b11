/**
 * What finds faces writes three kinds of functions as text while the app runs, which the page's policy refuses.
 * These do the same without. The names in them are those of the file that they get into.
 */
const replacements: readonly (readonly [text: string, replacement: string])[] = [
  [
    `new Function("body","return function "+name+"() {\\n"+'    "use strict";'+"    return body.apply(this, arguments);\\n"+"};\\n")(body)`,
    'function () { return body.apply(this, arguments); }',
  ],
  [
    'new_(Function,args1).apply(null,args2)',
    `function () {
      if (arguments.length !== argCount - 2) throwBindingError(humanName + ' called with ' + arguments.length + ' arguments');
      var destructors = needsDestructorStack ? [] : null;
      var types = argTypes.slice(isClassMethodFunc ? 1 : 2);
      var values = (isClassMethodFunc ? [this] : []).concat(Array.from(arguments));
      var wired = types.map(function (type, index) { return type.toWireType(destructors, values[index]); });
      var result = cppInvokerFunc.apply(null, [cppTargetFunc].concat(wired));
      if (destructors) runDestructors(destructors);
      else types.forEach(function (type, index) {
        if (type.destructorFunction !== null) type.destructorFunction(wired[index]);
      });
      if (returns) return argTypes[0].fromWireType(result);
    }`,
  ],
  [
    'new_(Function,params).apply(null,args)',
    `function (handle, name, destructors, address) {
      var values = types.slice(1).map(function (type) {
        var value = type.readValueFromPointer(address);
        address += type.argPackAdvance;
        return value;
      });
      var result = handle[name].apply(handle, values);
      types.slice(1).forEach(function (type, index) {
        if (type.deleteObject) type.deleteObject(values[index]);
      });
      if (!retType.isVoid) return retType.toWireType(destructors, result);
    }`,
  ],
];

/**
 * Takes the whole source as one string and returns a changed copy, or throws without returning a
 * partly changed one. The match is on exact characters, so a renamed variable or a different space
 * in the input counts as missing. Where each text occurs once, a second pass over the result
 * throws, since the first pass has used them up.
 */
export function withoutEval(code: string): string {
  // Each pair works on the result of the pair before, starting from `code`, so a later text must
  // still be intact after the earlier replacements.
  return replacements.reduce((changed, [text, replacement]) => {
    // `replace` returns its input unchanged when it finds nothing, so without this check a missed
    // text would go unnoticed until the page refused it at run time.
    if (!changed.includes(text)) throw new Error(`The face detection has changed, and no longer has ${text}`);
    // A string pattern replaces the first occurrence only; a second one would stay. The
    // replacement is given as a function because `$` has a meaning in a replacement string: `$&`,
    // for instance, would put the found text back in, while a function's result goes in as it is.
    return changed.replace(text, () => replacement);
  }, code);
}
