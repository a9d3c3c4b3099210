import { memo, type CSSProperties } from 'react';
import { sizedPicture } from '@/ui';
import { paintedWith } from './paintedWith';
import type { MapPieceProps, PieceButtonProps } from './pieceProps';

/** One plain box with its picture behind: maps have hundreds, and each picture within would be an element more. */
export const MapPiece = memo(function MapPiece(piece: MapPieceProps) {
  return <div ref={paintedBy(piece)} style={{ ...lookOf(piece), pointerEvents: 'none' }} />;
});

/** The same to be pressed. */
export const PieceButton = memo(function PieceButton(props: PieceButtonProps) {
  const { id, name, onPick, onReach } = props;
  return (
    <button
      type="button"
      aria-label={name}
      ref={paintedBy(props)}
      onClick={() => onPick(id)}
      onFocus={() => onReach(props)}
      style={{ ...lookOf(props), ...bare }}
    />
  );
});

/** Of the look that browsers give a button. */
const bare: CSSProperties = { padding: 0, border: 0, backgroundColor: 'transparent', cursor: 'pointer' };

const paintedBy = ({ imagePath, pictureWidth, pictureHeight }: MapPieceProps) =>
  paintedWith(sizedPicture(imagePath, Math.max(pictureWidth, pictureHeight)));

const lookOf = ({
  x,
  y,
  width,
  height,
  radius,
  pictureWidth,
  pictureHeight,
  isTiled,
}: MapPieceProps): CSSProperties => ({
  position: 'absolute',
  left: x,
  bottom: y,
  width,
  height,
  backgroundSize: `${pictureWidth}px ${pictureHeight}px`,
  backgroundRepeat: isTiled ? 'repeat-x' : 'no-repeat',
  borderRadius: isTiled || width < pictureWidth ? radius : undefined,
});
