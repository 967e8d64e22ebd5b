// One sign of the app's set.
import { Colors } from '@/core/look/Colors';
import { filledIcons, type IconName, lineIcons } from './IconPaths';
import { Path, Svg } from './svg';

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  /** Of a line icon, on its 24 x 24 grid. */
  strokeWidth?: number;
}

export function Icon({ name, size = 24, color = Colors.black6, strokeWidth = 2 }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden style={{ flexShrink: 0 }}>
      {name in filledIcons ? (
        <Path d={filledIcons[name as keyof typeof filledIcons]} fill={color} />
      ) : (
        <Path
          d={lineIcons[name as keyof typeof lineIcons]}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
