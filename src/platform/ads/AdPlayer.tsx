export const AdPlayer = () => null;
