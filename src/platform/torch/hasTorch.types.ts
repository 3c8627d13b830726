export type HasTorch = () => Promise<boolean>;
