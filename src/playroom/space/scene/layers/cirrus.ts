import { rgba } from '../../rules/colours';
import { copies, type Build } from './layer';

const period = 2000;

/** Feathers of ice, very high up. */
export const cirrus: Build<'cirrus'> = ({ y, color }, { r }) => {
  const wisps = Array.from({ length: 14 }, () => ({ x: period * r(), dy: 90 * (r() - 0.5), length: 120 + 220 * r(), weight: 0.6 + 0.8 * r() }));
  return {
    paint(surface, { t }, from, to) {
      surface.lineCap = 'round';
      for (const start of copies(period, 30 * t, from, to, 360)) {
        for (const { x, dy, length, weight } of wisps) {
          const [left, top] = [start + x, y + dy];
          if (left + length < from || left > to) continue;
          surface.beginPath();
          surface.moveTo(left, top + 10);
          surface.bezierCurveTo(left + 0.3 * length, top - 16, left + 0.6 * length, top + 12, left + length, top - 14);
          surface.strokeStyle = rgba(color, 0.22);
          surface.lineWidth = 16 * weight;
          surface.stroke();
          surface.strokeStyle = rgba(color, 0.42);
          surface.lineWidth = 8 * weight;
          surface.stroke();
          surface.beginPath();
          surface.moveTo(left + 0.2 * length, top + 16);
          surface.quadraticCurveTo(left + 0.5 * length, top + 4, left + 0.78 * length, top + 15);
          surface.strokeStyle = rgba(color, 0.4);
          surface.lineWidth = 4 * weight;
          surface.stroke();
        }
      }
    },
  };
};
