import type { Purchase } from '@/platform/billing';

/** Handles purchases one after another. One that the store reports again while it waits is handled only once. */
export class PurchaseQueue {
  private readonly waiting = new Map<string, Purchase>();
  private isBusy = false;

  constructor(
    private readonly handle: (purchase: Purchase) => Promise<void>,
    private readonly onBusy: (isBusy: boolean) => void,
  ) {}

  async add(purchase: Purchase) {
    // Android also reports a payment that is still pending, and again once it is paid.
    if (purchase.state !== 'purchased' || !purchase.receipt) return;
    this.waiting.set(purchase.receipt, purchase);
    if (this.isBusy) return;
    this.isBusy = true;
    this.onBusy(true);
    for (const [receipt, next] of this.waiting) {
      await this.handle(next);
      this.waiting.delete(receipt);
    }
    this.isBusy = false;
    this.onBusy(false);
  }
}
