export async function fetchSound(address: string): Promise<ArrayBuffer> {
  const reply = await fetch(address);
  if (!reply.ok) throw new Error(`sound answered ${reply.status}`);
  return reply.arrayBuffer();
}
