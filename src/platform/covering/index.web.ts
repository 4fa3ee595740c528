export const isCovered = async () => false;
