const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const;

interface PictureProps {
  source: { uri: string };
  resizeMode: keyof typeof fits;
  onLoad: () => void;
  onError: () => void;
}

/** A page's own image, since the stand-in's picture server reaches no other. It fills the view that it stands in. */
export const Picture = ({ source, resizeMode, onLoad, onError }: PictureProps) => (
  <img
    src={source.uri}
    alt=""
    draggable={false}
    onLoad={onLoad}
    onError={onError}
    style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fits[resizeMode] }}
  />
);
