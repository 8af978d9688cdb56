/**
 * The type text alone; payload fields are added by intersection.
 */
export interface Action<Type extends string = string> {
  type: Type;
}
