/** What a gift does stands in the hundreds of its number, in games that have many kinds of them. */
export const categoryOf = ({ id }: { readonly id: number }): number => Math.floor((id - 10000) / 100);
