interface Point {
  x: number;
  y: number;
}

const CELL = 20;
const BRUSH = 40;
export const brush = BRUSH;

/** Measures on a coarse grid how much of a surface a round brush has wiped. */
export class Scratching {
  readonly #columns: number;
  readonly #rows: number;
  readonly #wiped = new Set<number>();
  #last: Point | undefined;

  constructor(width: number, height: number) {
    this.#columns = Math.max(1, Math.round(width / CELL));
    this.#rows = Math.max(1, Math.round(height / CELL));
  }

  /** From 0 to 1. */
  get share() {
    return this.#wiped.size / (this.#columns * this.#rows);
  }

  begin(point: Point) {
    this.#last = point;
    this.#dab(point);
  }

  /** Also wipes the way from the last point: a quick finger reports only a few points. */
  moveTo(point: Point) {
    const from = this.#last ?? point;
    const steps = Math.ceil(Math.hypot(point.x - from.x, point.y - from.y) / (CELL / 2));
    for (let i = 1; i <= steps; i++)
      this.#dab({
        x: from.x + ((point.x - from.x) * i) / steps,
        y: from.y + ((point.y - from.y) * i) / steps,
      });
    this.#last = point;
  }

  /** Wipes the cells whose middle is under the brush. */
  #dab({ x, y }: Point) {
    const reach = BRUSH / 2;
    for (let row = Math.floor((y - reach) / CELL); row * CELL < y + reach; row++)
      for (let column = Math.floor((x - reach) / CELL); column * CELL < x + reach; column++) {
        if (row < 0 || row >= this.#rows || column < 0 || column >= this.#columns) continue;
        const distance = Math.hypot((column + 0.5) * CELL - x, (row + 0.5) * CELL - y);
        if (distance <= reach) this.#wiped.add(row * this.#columns + column);
      }
  }
}
