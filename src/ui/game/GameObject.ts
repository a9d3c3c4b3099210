import { createSprite, type Sprite } from '@/platform/sprite';

const toRadian = (degrees: number) => (degrees * Math.PI) / 180;

/** A thing in a game: its middle at `x` and `y`, in points from the upper left corner, moving along its heading. */
export class GameObject {
  x: number;
  y: number;
  size: number;
  imagePath: string;
  /** Points a millisecond. */
  speed = 0;
  /** 0 is right, 90 down. */
  degree = 0;
  /** The way of the last step. */
  vx = 0;
  vy = 0;
  /** Drawn in this size and scaled from there. */
  readonly viewSize: number;
  readonly sprite: Sprite = createSprite();

  constructor(x: number, y: number, size: number, imagePath = '') {
    this.x = x;
    this.y = y;
    this.size = size;
    this.viewSize = size;
    this.imagePath = imagePath;
    this.render();
  }

  setVelocity({ speed = this.speed, degree = this.degree }: { speed?: number; degree?: number }) {
    this.speed = speed;
    this.degree = degree;
  }

  /** Moves it by a time step in milliseconds; `render` shows it. */
  update(dt: number) {
    this.vx = this.speed * dt * Math.cos(toRadian(this.degree));
    this.vy = this.speed * dt * Math.sin(toRadian(this.degree));
    this.x += this.vx;
    this.y += this.vy;
  }

  render() {
    const half = this.viewSize / 2;
    this.sprite.set({ x: this.x - half, y: this.y - half, scale: this.size / this.viewSize });
  }
}
