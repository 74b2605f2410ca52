uniform vec4 place; // middle, radius
out vec2 at;

void main() {
    at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
    gl_Position = vec4(place.xy + at * place.zw, 0.0, 1.0);
}
