/**
 * Joins several TrueType fonts of one design, which each hold other characters, into one. Only outlines, widths and the
 * character map are kept; the tables left out are rebuilt by the subsetter that runs over the result.
 */
export function mergeFonts(fonts: Buffer[]): Buffer {
  // A glyph's place in this list is its number in the joined font, so `widths` has to grow in the
  // same order.
  const glyphs: Buffer[] = [];
  const widths: Buffer[] = [];
  const characters = new Map<number, number>();
  const parts = fonts.map(readTables);
  for (const tables of parts) {
    // Glyph numbers of this font move up by what is already there: after 300 glyphs, its glyph 5
    // becomes 305.
    const first = glyphs.length;
    const { data, metrics } = readGlyphs(tables);
    for (const glyph of data) glyphs.push(shiftComponents(glyph, first));
    widths.push(...metrics);
    for (const [code, glyph] of readCharacters(tables.get('cmap')!)) {
      // The first font that has a character wins; a later glyph for it is still stored, but no
      // code leads there.
      if (!characters.has(code)) characters.set(code, glyph + first);
    }
  }
  // `maxp` stores the count of glyphs in 16 bits.
  if (glyphs.length > 0xffff) throw new Error('too many characters for one font');

  // One entry more than there are glyphs: the first stays 0, and entry i + 1 is where glyph i
  // ends.
  const offsets = Buffer.alloc((glyphs.length + 1) * 4);
  let offset = 0;
  glyphs.forEach((glyph, i) => {
    offset += glyph.length;
    offsets.writeUInt32BE(offset, (i + 1) * 4);
  });
  const [base] = parts as [Tables];
  const head = Buffer.from(base.get('head')!);
  // The offsets above have 32 bits, so `head` must say so, whatever the first font used.
  head.writeInt16BE(1, 50);
  const hhea = Buffer.from(base.get('hhea')!);
  // Each glyph has its own width and bearing in `widths`, so none shares the last width any more.
  hhea.writeUInt16BE(glyphs.length, 34);
  // Version 3 of this table has no glyph names, so its 32 bytes are enough.
  const post = Buffer.alloc(32);
  post.writeUInt32BE(0x00030000, 0);
  return writeTables(
    new Map([
      ['OS/2', base.get('OS/2')!],
      ['cmap', writeCharacters(characters)],
      ['glyf', Buffer.concat(glyphs)],
      ['head', head],
      ['hhea', hhea],
      ['hmtx', Buffer.concat(widths)],
      ['loca', offsets],
      ['maxp', limits(parts, glyphs.length)],
      ['name', base.get('name')!],
      ['post', post],
    ]),
  );
}

/** Character codes and their glyphs. */
export function charactersOf(font: Buffer): Map<number, number> {
  const cmap = readTables(font).get('cmap');
  return cmap ? readCharacters(cmap) : new Map();
}

type Tables = Map<string, Buffer>;

/**
 * Records of 16 bytes follow a header of 12: the tag, a checksum, the offset and the length. The
 * tables are views into `font`, not copies, which is why `mergeFonts` copies `head` and `hhea`
 * before it writes to them.
 */
function readTables(font: Buffer): Tables {
  const tables: Tables = new Map();
  for (let i = 0; i < font.readUInt16BE(4); i++) {
    const at = 12 + i * 16;
    const offset = font.readUInt32BE(at + 8);
    tables.set(font.toString('latin1', at, at + 4), font.subarray(offset, offset + font.readUInt32BE(at + 12)));
  }
  return tables;
}

function readGlyphs(tables: Tables): { data: Buffer[]; metrics: Buffer[] } {
  const count = tables.get('maxp')!.readUInt16BE(4);
  const long = tables.get('head')!.readInt16BE(50) === 1;
  const loca = tables.get('loca')!;
  // The short form stores half of each offset: a stored 50 means byte 100.
  const at = (i: number) => (long ? loca.readUInt32BE(i * 4) : loca.readUInt16BE(i * 2) * 2);
  const hmtx = tables.get('hmtx')!;
  const wide = tables.get('hhea')!.readUInt16BE(34);
  const data: Buffer[] = [];
  const metrics: Buffer[] = [];
  for (let i = 0; i < count; i++) {
    const glyph = tables.get('glyf')!.subarray(at(i), at(i + 1));
    // Fills up to a multiple of four: 5 bytes get -5 & 3 = 3 more, and an empty glyph stays empty.
    data.push(Buffer.concat([glyph, Buffer.alloc(-glyph.length & 3)]));
    // Glyphs at the end share the last width and list their side bearing only.
    const width = hmtx.subarray(Math.min(i, wide - 1) * 4, Math.min(i, wide - 1) * 4 + 2);
    // With 3 full entries, glyph 4 takes its width from byte 8 and its bearing from byte 12 + 2 =
    // 14.
    const bearing = i < wide ? i * 4 + 2 : wide * 4 + (i - wide) * 2;
    metrics.push(width, hmtx.subarray(bearing, bearing + 2));
  }
  return { data, metrics };
}

/** A composed glyph names its components by number. */
function shiftComponents(glyph: Buffer, by: number): Buffer {
  // A negative number of contours marks a composed glyph; glyphs of the first font keep their
  // numbers.
  if (!by || glyph.length === 0 || glyph.readInt16BE(0) >= 0) return glyph;
  const shifted = Buffer.from(glyph);
  let at = 10;
  let flags: number;
  do {
    flags = shifted.readUInt16BE(at);
    shifted.writeUInt16BE(shifted.readUInt16BE(at + 2) + by, at + 2);
    // Bit 1 makes the two arguments words, not bytes. The next line skips the transformation: one
    // scale (2 bytes), two (4) or a matrix (8). A wrong step would change bytes that are no glyph
    // number.
    at += flags & 1 ? 8 : 6;
    at += flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
  } while (flags & 32);
  return shifted;
}

/**
 * Subtables of formats other than 4 and 12 are passed over. All fill one map, so where two
 * disagree, the later one counts.
 */
function readCharacters(cmap: Buffer): Map<number, number> {
  const characters = new Map<number, number>();
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const table = cmap.subarray(cmap.readUInt32BE(4 + i * 8 + 4));
    const format = table.readUInt16BE(0);
    if (format === 12) readRanges(table, characters);
    if (format === 4) readSegments(table, characters);
  }
  return characters;
}

function readRanges(table: Buffer, characters: Map<number, number>): void {
  for (let i = 0; i < table.readUInt32BE(12); i++) {
    const [start, end, glyph] = [0, 4, 8].map((field) => table.readUInt32BE(16 + i * 12 + field)) as [
      number,
      number,
      number,
    ];
    for (let code = start; code <= end; code++) characters.set(code, glyph + code - start);
  }
}

function readSegments(table: Buffer, characters: Map<number, number>): void {
  // This is twice the number of segments, thus the length in bytes of each of the four arrays, and
  // `i` steps through them in bytes. Two unused bytes after the first array make the others start
  // from 16.
  const size = table.readUInt16BE(6);
  for (let i = 0; i < size; i += 2) {
    const end = table.readUInt16BE(14 + i);
    const start = table.readUInt16BE(16 + size + i);
    const delta = table.readUInt16BE(16 + size * 2 + i);
    const place = 16 + size * 3 + i;
    const range = table.readUInt16BE(place);
    for (let code = start; code <= end && code !== 0xffff; code++) {
      // A range offset counts from its own place in the table: at 4, the third code of a segment
      // is read from `place + 8`.
      const glyph = range ? table.readUInt16BE(place + range + (code - start) * 2) : code;
      // A listed glyph 0 means that the character is missing, so no delta may be added. Sums wrap
      // at 16 bits: code 65 with delta 65500 gives 65565 - 65536 = 29.
      if (glyph || !range) characters.set(code, (glyph + delta) & 0xffff);
    }
  }
}

function writeCharacters(characters: Map<number, number>): Buffer {
  // Format 12 wants its groups in ascending order. Each character becomes a group of its own, with
  // equal start and end.
  const sorted = [...characters].sort(([a], [b]) => a - b);
  const cmap = Buffer.alloc(12 + 16 + sorted.length * 12);
  cmap.writeUInt16BE(1, 2);
  cmap.writeUInt16BE(3, 4);
  cmap.writeUInt16BE(10, 6);
  cmap.writeUInt32BE(12, 8);
  cmap.writeUInt16BE(12, 12);
  cmap.writeUInt32BE(16 + sorted.length * 12, 16);
  cmap.writeUInt32BE(sorted.length, 24);
  sorted.forEach(([code, glyph], i) => {
    cmap.writeUInt32BE(code, 28 + i * 12);
    cmap.writeUInt32BE(code, 32 + i * 12);
    cmap.writeUInt32BE(glyph, 36 + i * 12);
  });
  return cmap;
}

/** Every limit is the largest of the parts. */
function limits(parts: Tables[], count: number): Buffer {
  const tables = parts.map((tables) => tables.get('maxp')!);
  const maxp = Buffer.from(tables[0]!);
  // Starts behind the version and the glyph count, which is set below. A table shorter than the
  // first one's would make the read throw.
  for (let at = 6; at < maxp.length; at += 2) {
    maxp.writeUInt16BE(Math.max(...tables.map((table) => table.readUInt16BE(at))), at);
  }
  maxp.writeUInt16BE(count, 4);
  return maxp;
}

function writeTables(tables: Tables): Buffer {
  const header = Buffer.alloc(12 + tables.size * 16);
  header.writeUInt32BE(0x00010000, 0);
  header.writeUInt16BE(tables.size, 4);
  const body: Buffer[] = [];
  let offset = header.length;
  [...tables].forEach(([tag, data], i) => {
    header.write(tag, 12 + i * 16, 'latin1');
    header.writeUInt32BE(offset, 12 + i * 16 + 8);
    // The true length is listed, while the next table starts after the padding: 10 bytes take up
    // 12.
    header.writeUInt32BE(data.length, 12 + i * 16 + 12);
    const padded = Buffer.concat([data, Buffer.alloc(-data.length & 3)]);
    body.push(padded);
    offset += padded.length;
  });
  return Buffer.concat([header, ...body]);
}
