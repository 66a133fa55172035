/** Cuts a list into rows, the last of which may be shorter. */
export const mapChildsPerColumns = <Child>(children: readonly Child[], numColumns: number) =>
  Array.from({ length: Math.ceil(children.length / numColumns) }, (_, row) =>
    children.slice(row * numColumns, (row + 1) * numColumns),
  );
