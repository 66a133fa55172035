/** How high a sheet with so many rows is, up to a maximum. */
export const BottomSheetHeight =
  (rowHeight: number, maximum: number, extra = 0) =>
  (rows: number) =>
    Math.min(rows * rowHeight + extra, maximum);
