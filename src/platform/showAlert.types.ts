/** Shows a native alert with one button. Can also be called outside of React components. */
export type ShowAlert = (title: string, message: string) => void;
