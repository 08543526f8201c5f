/*
 * Keeps one connection for each channel number, with 0 when none is named; setting another node on
 * a channel replaces the entry without closing the old connection.
 */
import { OVCMSingleBase } from '@/framework';
import type { NetNode } from './NetNode';

/** The connections by their channels. */
export class NetManager extends OVCMSingleBase {
  private readonly channels = new Map<number, NetNode>();

  setNetNode(node: NetNode, channel = 0): void {
    this.channels.set(channel, node);
  }

  getNetNode(channel = 0): NetNode | undefined {
    return this.channels.get(channel);
  }

  removeNetNode(channel = 0): void {
    this.channels.delete(channel);
  }
}
