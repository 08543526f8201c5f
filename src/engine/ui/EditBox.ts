/*
 * Opens the host's text field on a tap and shows what is typed there in one label, or a
 * placeholder in another. `field` tells whether editing is under way: `edit` sets it, the host's
 * callbacks go through `type` and `end`, and `end` clears it. `changed` brings labels and host
 * field in line with `text`.
 */
import { Component } from '../Component';
import { engine } from '../Engine';
import type { TextField, TextFieldOptions } from '../Host';
import { fields } from './fields';
import type { Label } from './Label';

/**
 * A field to type into. Raises `'editing-began'`, `'text-changed'`, `'editing-return'` and `'editing-ended'` on its node,
 * each with itself. Listeners may write a corrected text back.
 */
export class EditBox extends Component {
  declare text: string;
  declare placeholder: string;
  declare textLabel: Label | null;
  declare placeholderLabel: Label | null;
  /** Characters; 0 for any number. */
  declare maxLength: number;
  declare inputMode: TextFieldOptions['inputMode'];
  /** The host's text field while it is edited. */
  private field: TextField | null = null;

  override onLoad(): void {
    this.listen('touchend', this.edit);
  }

  override onDisable(): void {
    this.field?.close();
  }

  changed(): void {
    const { text, placeholder, textLabel, placeholderLabel, field } = this;
    // While editing, even an empty text counts as filled: the placeholder hides and the text label
    // shows just the cursor bar.
    const empty = text === '' && !field;
    if (textLabel) {
      textLabel.text = field ? `${text}|` : text;
      textLabel.node.active = !empty;
    }
    if (placeholderLabel) {
      placeholderLabel.text = placeholder;
      placeholderLabel.node.active = empty;
    }
    field?.setText(text);
  }

  /** What a tap does. */
  edit(): void {
    const { host } = engine;
    // A tap during editing must not open a second field over the first.
    if (this.field || !host.editText || !this.enabledInHierarchy) return;
    this.field = host.editText({
      text: this.text,
      maxLength: this.maxLength,
      inputMode: this.inputMode,
      onChange: (text) => this.type(text),
      onDone: (text, confirmed) => this.end(text, confirmed),
    });
    this.changed();
    this.node.emit('editing-began', this);
  }

  private type(text: string): void {
    // A report of the text already held raises no event, so `end` can pass its final text through
    // here unconditionally.
    if (text === this.text) return;
    this.text = text;
    this.node.emit('text-changed', this);
  }

  private end(text: string, confirmed: boolean): void {
    this.type(text);
    // Cleared before `changed`, which would otherwise draw the cursor bar again.
    this.field = null;
    this.changed();
    if (confirmed) this.node.emit('editing-return', this);
    this.node.emit('editing-ended', this);
  }
}

fields(EditBox, {
  text: '',
  placeholder: '',
  maxLength: 0,
  inputMode: 'text',
  textLabel: null,
  placeholderLabel: null,
});
