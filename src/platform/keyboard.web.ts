const closed = { shown: false, height: 0 };

/** A browser makes room for its keyboard by itself. */
export const useKeyboard = () => closed;
