/** Functions that run in the page and count its textures. They can use nothing from outside themselves. */

declare global {
  interface Window {
    /** The bytes of each texture on the graphics card. */
    textures: Map<WebGLTexture, number>;
  }
}

/** Keeps account of the page's textures. Call it before the game starts. */
export function watchGraphics(): void {
  const textures = new Map<WebGLTexture, number>();
  window.textures = textures;
  const { createTexture, deleteTexture, texImage2D } = WebGL2RenderingContext.prototype;
  Object.assign(WebGL2RenderingContext.prototype, {
    createTexture(this: WebGL2RenderingContext) {
      const texture = createTexture.call(this);
      textures.set(texture, 0);
      return texture;
    },
    deleteTexture(this: WebGL2RenderingContext, texture: WebGLTexture) {
      textures.delete(texture);
      deleteTexture.call(this, texture);
    },
    texImage2D(this: WebGL2RenderingContext, ...args: unknown[]) {
      Reflect.apply(texImage2D, this, args);
      // With six arguments, the size is that of the source.
      const { width, height } = (args.length === 6 ? args[5] : { width: args[3], height: args[4] }) as ImageBitmap;
      const texture = this.getParameter(this.TEXTURE_BINDING_2D);
      if (texture) textures.set(texture, width * height * 4);
    },
  });
}

/** How many textures the page holds now, and their bytes. */
export function graphicsMemory(): { textures: number; bytes: number } {
  const { textures } = window;
  return { textures: textures.size, bytes: [...textures.values()].reduce((sum, bytes) => sum + bytes, 0) };
}
