// The browser draws SVG itself.
import { Colors } from '@/core/look/Colors';
import type { IconProps } from './Icon';
import { filledIcons, lineIcons } from './IconPaths';

export function Icon({ name, size = 24, color = Colors.black6, strokeWidth = 2 }: IconProps) {
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden style={{ flexShrink: 0 }}>
      {name in filledIcons ? (
        <path d={filledIcons[name as keyof typeof filledIcons]} fill={color} />
      ) : (
        <path
          d={lineIcons[name as keyof typeof lineIcons]}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </svg>
  );
}
