/** What customers typed about themselves is theirs to paste, not to be taken from here. */
export const onlyInto = { copy: false, cut: false, paste: true, selectAll: true };
