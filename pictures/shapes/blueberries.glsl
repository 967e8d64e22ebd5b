void berry(vec3 p, float r, float turn, float lean) {
  p.xy *= turned(turn);
  p.yz *= turned(-lean);
  float a = atan(p.z, p.x), around = length(p.xz);
  put(egg(p, vec3(r, r * .92, r)), mix(vec3(.27, .3, .62), vec3(.56, .62, .88), .55 * smoothstep(-.2, .9, p.y / r)), .3);
  float crown = max(abs(around - r * .3) - .02, abs(p.y - r * .93) - r * (.1 + .07 * cos(a * 5.)));
  melt(crown * .7, vec3(.24, .24, .5), .03);
  put(egg(p - vec3(0., r * .88, 0.), vec3(r * .24, r * .06, r * .24)), vec3(.16, .14, .34), 0.);
}

void shape(vec3 p) {
  leaf(p, vec3(-.1, .35, -.5), -.7, .1, .6, .15, green);
  leaf(p, vec3(.1, .35, -.5), .6, .1, .6, .15, deepGreen);
  berry(p - vec3(.02, .26, -.4), .33, .1, .9);
  berry(p - vec3(-.46, 0., -.1), .32, -.5, .7);
  berry(p - vec3(.48, .02, -.1), .31, .5, .8);
  berry(p - vec3(-.18, -.32, .2), .33, -.2, 1.);
  berry(p - vec3(.34, -.38, .25), .28, .7, .6);
}
