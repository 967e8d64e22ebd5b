void shape(vec3 p) {
  p.yz *= turned(-.5);
  p.xz *= turned(-.45);
  vec3 inside = vec3(1., .82, .3);
  vec2 q = p.xz - vec2(-.62, 0.);
  // A wedge of a round loaf.
  float wedge = max(max(length(q) - 1.3, dot(q, vec2(-.36, .93))), dot(q, vec2(-.36, -.93)));
  float body = slab(wedge, p.y, .34);
  for (float i = 0.; i < 11.; i++) {
    float r = .07 + .05 * fract(i * .37), x = -.25 + .8 * fract(i * .618);
    vec3 hole = mod(i, 3.) < 2. ? vec3(x, -.24 + .48 * fract(i * .43), .36 * (x + .62) + .05) : vec3(x, .34, .3 * (x + .62) * (fract(i * .71) * 2. - 1.));
    body = -either(-body, length(p - hole) - r, .03);
  }
  put(body * .9, length(q) > 1.27 ? vec3(.93, .55, .14) : inside, .3);
}
