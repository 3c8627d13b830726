/** Shows a native alert with one button. Can be called from anywhere. */
export type ShowAlert = (title: string, message: string) => void;
