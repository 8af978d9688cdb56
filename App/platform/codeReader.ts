/** A phone reads codes by itself. */
export function prepareCodeReader(): void {}
