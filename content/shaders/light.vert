layout(location = 0) in vec4 place; // centre, radius
layout(location = 1) in vec4 light; // colour, power
layout(location = 2) in vec2 traits; // fully lit fraction of the radius, glow of the air

out vec2 at;
flat out vec4 color;
flat out float inner;

#define BRIGHTEST_LIGHT 1.5
#define AIR_REACH 0.6

void main() {
    at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
#ifdef AIR
    gl_Position = vec4(place.xy + at * place.zw * AIR_REACH, 0.0, 1.0);
    color = vec4(light.rgb, traits.y);
    inner = 0.0;
#else
    gl_Position = vec4(place.xy + at * place.zw, 0.0, 1.0);
    color = vec4(light.rgb / BRIGHTEST_LIGHT, light.a);
    inner = traits.x;
#endif
}
