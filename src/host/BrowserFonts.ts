import type { FontIndex, Language } from '@tools/build/types';
import { type FontMetrics, setFontMetrics } from '@/engine';
import { downloadWhole } from './download';
import { line } from './Line';

/** The game's own fonts, so that texts look the same on every device. */
export class BrowserFonts {
  /** Called with the CSS names of a language's fonts when they can be drawn. */
  onChange: (families: string[]) => void = () => {};
  /** The language chosen last: the fonts of an earlier one may arrive after its own. */
  private wanted = '';
  private readonly loaded = new Map<string, Promise<unknown>>();

  constructor(
    private readonly base: string,
    private readonly index: () => Promise<FontIndex>,
  ) {}

  /** Loads what this language needs. Its texts are drawn with the fonts of the system until that succeeds. */
  async use(language: string): Promise<void> {
    this.wanted = language;
    try {
      await this.loadAll(language);
    } catch (error) {
      const again = (): void => {
        if (language === this.wanted) this.use(language).catch(() => {});
      };
      void line.back().then(again);
      throw error;
    }
  }

  private async loadAll(language: string): Promise<void> {
    const { files, languages } = await this.index();
    const { families, metrics } = languages[language as Language] ?? languages.en;
    await Promise.all(families.map((family) => this.load(family, files[family]!.file)));
    if (language !== this.wanted) return;
    setFontMetrics(metrics as FontMetrics);
    this.onChange(families);
  }

  private load(family: string, file: string): Promise<unknown> {
    let job = this.loaded.get(family);
    if (!job) {
      const unpack = async (font: Blob) => new FontFace(family, await font.arrayBuffer()).load();
      job = downloadWhole(`${this.base}/${file}`, unpack).then((face) => document.fonts.add(face));
      this.loaded.set(family, job);
      job.catch(() => this.loaded.delete(family));
    }
    return job;
  }
}
