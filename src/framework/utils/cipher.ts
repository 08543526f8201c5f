/**
 * Keeps curious players from editing an entry by hand; it hides nothing from somebody who has the program. Each
 * character is shifted by a stream that the password seeds.
 */
function shift(codes: number[], password: string): number[] {
  let state = 2166136261;
  for (const letter of password) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return codes.map((code) => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return code ^ (state >>> 16);
  });
}

export function encipher(text: string, password: string): string {
  const codes = shift(
    Array.from({ length: text.length }, (_, i) => text.charCodeAt(i)),
    password,
  );
  return codes.map((code) => code.toString(16).padStart(4, '0')).join('');
}

export function decipher(text: string, password: string): string {
  const codes = (text.match(/.{4}/g) ?? []).map((code) => Number.parseInt(code, 16));
  return shift(codes, password)
    .map((code) => String.fromCharCode(code))
    .join('');
}
