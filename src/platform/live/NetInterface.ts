export interface Packet {
  command?: string | number;
  [field: string]: unknown;
}

/** Packets as JSON text. */
export class DefStringProtocol {
  pack(packet: Packet): string {
    return JSON.stringify(packet);
  }

  /** Null for what isn't a packet: anybody can send into a room. */
  unpack(data: unknown): Packet | null {
    try {
      const packet: unknown = JSON.parse(String(data));
      return typeof packet === 'object' ? (packet as Packet | null) : null;
    } catch {
      return null;
    }
  }
}
