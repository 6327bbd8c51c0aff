/** Names an order: its first item, and how many others there are. */
export const goodsName = (names: readonly string[]) =>
  names.length > 1 ? `${names[0]} 외 ${names.length - 1}건` : (names[0] ?? '');
