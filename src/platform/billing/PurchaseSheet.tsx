export const PurchaseSheet = () => null;
