/** Phones keep the caret of a text field in its place by themselves. */
export {};
