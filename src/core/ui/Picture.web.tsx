import type { PictureProps } from './Picture';

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

export function Picture({ address, fit, onLoad, onFail }: PictureProps) {
  return (
    <img
      src={address}
      alt=""
      draggable={false}
      onLoad={onLoad}
      onError={onFail}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fits[fit] }}
    />
  );
}
