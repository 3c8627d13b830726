/** Shows the system's own message box with one button, from anywhere. */
export type ShowAlert = (title: string, message: string) => void;
