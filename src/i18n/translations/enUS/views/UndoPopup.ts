export const UndoPopup = {};
