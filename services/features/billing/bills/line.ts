const DAY = 86_400_000;

/** No bank has this number. The last digit says reais. */
const BANK = '9999';

/** The banks' number of a day. It counts on, and began again at 1000 on this one. */
const dueFactor = (day: string) => 1000 + (((Date.parse(day) - Date.parse('2025-02-22')) / DAY + 9000) % 9000);

const fromTheRight = (digits: string) => [...digits].reverse().map(Number);

function withModulo10(field: string): string {
  const products = fromTheRight(field).map((digit, place) => digit * (place % 2 === 0 ? 2 : 1));
  const sum = products.reduce((total, product) => total + (product > 9 ? product - 9 : product), 0);
  return `${field}${(10 - (sum % 10)) % 10}`;
}

function modulo11(digits: string): number {
  const sum = fromTheRight(digits).reduce((total, digit, place) => total + digit * (2 + (place % 8)), 0);
  const check = 11 - (sum % 11);
  return check > 9 ? 1 : check;
}

/** The 47 digits of a bank payment document, grouped as they are printed. */
export function typeableLine(id: number, due: string, reais: number): string {
  const free = `4738162059${String(id).padStart(10, '0')}27604`;
  const dueAndAmount = `${dueFactor(due)}${String(Math.round(reais * 100)).padStart(10, '0')}`;
  const fields = [BANK + free.slice(0, 5), free.slice(5, 15), free.slice(15)].map(withModulo10);
  const grouped = fields.map((field) => `${field.slice(0, 5)}.${field.slice(5)}`);
  return [...grouped, modulo11(BANK + dueAndAmount + free), dueAndAmount].join(' ');
}
