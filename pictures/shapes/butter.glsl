void shape(vec3 p) {
  p.yz *= turned(-.5);
  p.xz *= turned(.55);
  put(slab(length(p.xz * vec2(.8, 1.)) - .7, p.y + .32, .03), vec3(.72, .86, .97), .8);
  vec3 butter = vec3(1., .95, .74);
  put(block(p - vec3(-.1, -.06, 0.), vec3(.46, .22, .3), .05), butter, .5);
  vec3 q = p - vec3(.52, -.14, .02);
  q.xy *= turned(.5);
  put(block(q, vec3(.045, .22, .3), .035), butter, .5);
}
