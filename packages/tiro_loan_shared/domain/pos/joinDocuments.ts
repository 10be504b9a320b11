/** Goes on after "your ID card": ", a payslip and a bill". */
export function joinDocuments(documents: readonly string[], and: string): string {
  const last = documents.at(-1);
  if (last === undefined) return '';
  const others = documents.slice(0, -1).map((document) => `, ${document}`);
  return `${others.join('')} ${and} ${last}`;
}
