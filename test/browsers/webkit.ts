/** Opens a page in WebKit, the engine of iPhones, by plain WebDriver requests. Every wait has a limit. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Remote } from './remote-child.ts';

/** Milliseconds that one request may take. */
const limit = 45_000;

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

export async function openInWebKit(url: string): Promise<Remote & { close(): void }> {
  const port = await freePort();
  const command = ['--auto-servernum', 'dbus-launch', '--exit-with-x11', 'WebKitWebDriver'];
  // A group of its own, so that display, driver and browser all end together.
  const driver = spawn('xvfb-run', [...command, `--port=${port}`], {
    detached: true,
    stdio: 'ignore',
  });
  const close = () => void (driver.pid && driver.exitCode === null && process.kill(-driver.pid));

  async function ask<T>(path: string, body?: object): Promise<T> {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, {
      method: body ? 'POST' : 'GET',
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(limit),
    }).catch((cause) => {
      throw new Error(`WebKit did not answer ${path}.`, { cause });
    });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`WebKit refused ${path}: ${value.error} ${value.message}`);
    return value;
  }

  try {
    const end = Date.now() + limit;
    while (!(await ask('/status').catch(() => false))) {
      if (Date.now() > end) throw new Error('The driver of WebKit did not start.');
      await sleep(100);
    }
    const { sessionId } = await ask<{ sessionId: string }>('/session', { capabilities: {} });
    const session = `/session/${sessionId}`;
    await ask(`${session}/url`, { url });
    return {
      close,
      run: (expression) =>
        ask(`${session}/execute/sync`, { script: `return ${expression}`, args: [] }),
      touch(points) {
        const [first, ...others] = points.map(([x, y]) => {
          return { type: 'pointerMove', x: Math.round(x), y: Math.round(y) };
        });
        const [down, up] = ['pointerDown', 'pointerUp'].map((type) => ({ type, button: 0 }));
        const mouse = { type: 'pointer', id: 'mouse', actions: [first, down, ...others, up] };
        return ask(`${session}/actions`, { actions: [mouse] });
      },
    };
  } catch (error) {
    close();
    throw error;
  }
}
