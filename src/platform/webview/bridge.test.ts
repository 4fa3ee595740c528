import { isAllowed, withBridge } from './bridge';

test.each([
  [['https://*', 'http://*'], 'https://a.example.com/x?y=1', true],
  [['https://*', 'http://*'], 'tel:+551133334444', false],
  [['*'], 'tel:+551133334444', true],
  [['https://*.example.com'], 'https://ajuda.example.com/', true],
  [['https://*.example.com'], 'https://ajudaXexample.com/', false],
  [['https://example.com'], 'http://example.com', false],
  [[], 'https://example.com', false],
])('origins %j let %s load: %s', (originWhitelist, url, allowed) => {
  expect(isAllowed(originWhitelist, url)).toBe(allowed);
});

test("the application's script is the first in the page, and a </script> in it doesn't end it", () => {
  const page = withBridge('<html><head lang="pt"><title>$& Ajuda</title></head></html>', undefined, 'f("</script>")');
  expect(page).toMatch(/^<html><head lang="pt"><script>/);
  expect(page).toContain('f("<\\/script>")</script><title>$& Ajuda</title>');
});
