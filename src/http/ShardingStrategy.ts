export const ShardingStrategy = {
  ANY: 'ANY',
  URL: 'URL',
  HEADER: 'HEADER',
  NONE: 'NONE',
} as const;
export type ShardingStrategy = (typeof ShardingStrategy)[keyof typeof ShardingStrategy];
