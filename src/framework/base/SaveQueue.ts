import { engine } from '@/engine';
import { BaseEventName, CLEARDATA } from '../Appcfg';
import { EventMgr } from '../manager/EventMgr';
import { LogMgr } from '../manager/LogMgr';
import { OVCMSingleBase } from '../ovcm/OVCMSingleBase';
import { services } from '../services';
import { FrameworkText } from '../texts';
import type { BaseData } from './BaseData';

/** Records change many times per second in a battle; turning one into text each time would cost too much. */
const BETWEEN_WRITES = 250;
const RETRY_AFTER = 5000;

/** Writes changed records a moment later, all together, and at once when the player would mind losing the change. */
export class SaveQueue extends OVCMSingleBase {
  private readonly records = new Map<string, BaseData<object>[]>();
  private readonly changed = new Set<BaseData<object>>();
  private timer = 0;
  private written = 0;
  private told = false;
  private isWiping = false;

  constructor() {
    super();
    engine.on('hide', this.flush, this);
    EventMgr.getInstance().on(BaseEventName.onHide, this, this.flush);
    EventMgr.getInstance().on(CLEARDATA, this, this.onWipe);
    engine.host.storage.onError = (error) => this.tell(error);
  }

  /** Notes a record that is being loaded; answers with one that holds the same entry already. */
  enlist(record: BaseData<object>): BaseData<object> | undefined {
    const id = `${record.gameKey} ${JSON.stringify(record.aliseMap)}`;
    const twins = this.records.get(id) ?? [];
    this.records.set(id, [...twins.filter((twin) => twin !== record), record]);
    record.pause = this.isWiping;
    return twins.find((twin) => twin !== record);
  }

  /** The records by their keys, as they are now. */
  states(): Record<string, object> {
    return Object.fromEntries(this.all().map((record) => [record.gameKey, record.data]));
  }

  add(record: BaseData<object>): void {
    this.changed.add(record);
    // After a quiet moment a change is written at once; the clock may have been set back since.
    const wait = Math.min(Math.max(0, this.written + BETWEEN_WRITES - engine.now()), BETWEEN_WRITES);
    this.timer ||= engine.host.setTimeout(() => this.write(false), wait);
  }

  /** Everything that waits is written now, down to the disk, and so are copies that lag behind. */
  flush(): void {
    for (const record of this.all()) if (record.isneedSave) this.changed.add(record);
    this.write(true);
  }

  /** For copies that have missed something. */
  writeAll(): void {
    for (const record of this.all()) record.isneedSave = true;
    this.flush();
  }

  private write(isUrgent: boolean): void {
    engine.host.clearTimeout(this.timer);
    this.timer = 0;
    this.written = engine.now();
    const records = [...this.changed];
    this.changed.clear();
    for (const record of records) {
      try {
        record.write(isUrgent);
      } catch (error) {
        this.tell(error);
        record.isneedSave = true;
        engine.host.setTimeout(() => this.add(record), RETRY_AFTER);
      }
    }
    engine.host.storage.flush().catch((error) => this.tell(error));
  }

  private all(): BaseData<object>[] {
    return [...this.records.values()].flat();
  }

  private tell(error: unknown): void {
    LogMgr.getInstance().error('存档失败', error);
    if (this.told) return;
    this.told = true;
    services.tip(FrameworkText.saveFailed);
  }

  /** Between the wipe and the restart nothing may come back; after a refused wipe everything has to. */
  private onWipe(isWiping: boolean): void {
    this.isWiping = isWiping;
    for (const record of this.all()) record.pause = isWiping;
    if (isWiping) this.changed.clear();
    else this.writeAll();
  }
}
