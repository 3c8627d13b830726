export type HasBackCamera = () => Promise<boolean>;
