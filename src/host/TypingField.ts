import type { TextField, TextFieldOptions } from '@/engine';

/**
 * An unseen field of the page that takes the keyboard's input while an edit box is being edited. It lies where the
 * player touched, so that the system opens its list of characters there.
 */
export class TypingField implements TextField {
  static open: TypingField | null = null;
  private readonly field: HTMLInputElement | HTMLTextAreaElement;
  private done = false;

  constructor(
    page: HTMLElement,
    at: { x: number; y: number },
    private readonly options: TextFieldOptions,
  ) {
    TypingField.open?.close();
    TypingField.open = this;
    const field = document.createElement(options.multiline ? 'textarea' : 'input');
    field.className = 'text-field';
    field.inputMode = options.inputMode;
    field.autocomplete = 'off';
    field.enterKeyHint = 'done';
    if (options.maxLength > 0) field.maxLength = options.maxLength;
    field.value = options.text;
    // Shares of the page: a keyboard may take half of it, and a field beyond the edge would pull the game along.
    field.style.left = `${(100 * at.x) / page.clientWidth}%`;
    field.style.top = `${(100 * at.y) / page.clientHeight}%`;
    field.addEventListener('input', () => options.onChange(field.value));
    field.addEventListener('blur', () => this.finish(false));
    field.addEventListener('keydown', (event) => this.onKey(event as KeyboardEvent));
    page.append(field);
    this.field = field;
    field.focus({ preventScroll: true });
    field.setSelectionRange(field.value.length, field.value.length);
  }

  setText(text: string): void {
    if (this.field.value !== text) this.field.value = text;
  }

  close(): void {
    this.finish(false);
  }

  private onKey(event: KeyboardEvent): void {
    event.stopPropagation();
    const confirms = event.key === 'Enter' && !event.isComposing && !this.options.multiline;
    if (confirms || event.key === 'Escape') this.finish(confirms);
  }

  private finish(confirmed: boolean): void {
    if (this.done) return;
    this.done = true;
    if (TypingField.open === this) TypingField.open = null;
    const text = this.field.value;
    this.field.remove();
    this.options.onDone(text, confirmed);
  }
}
