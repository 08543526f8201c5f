/** How a segmented record spreads its list. */
export class SegData {
  /** Items in each entry; 0 keeps the whole list in the first. */
  maxNum = 0;
}
