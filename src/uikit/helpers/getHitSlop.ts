export function getHitSlop(size: number) {
  return {top: size, bottom: size, left: size, right: size};
}
