// blend none, cull off, depth write
// The far end of the world: it neither bends nor lies in the fog, but takes its colours from the place. Those in the vertices say
// how: red is the part of the sky's colour, green that of the light's; what is left is the fog's. Blue deepens what comes of it.
uniform mat4 World;
uniform mat4 ViewProjection;
uniform vec3 Origin;
uniform vec4 _FogColor = vec4(1.0);
uniform vec4 _SkyColor = vec4(0.56, 0.83, 0.92, 1.0);
uniform vec4 _Light = vec4(1.0, 0.957, 0.863, 1.0);

[vertex]
in vec3 Position;
in vec4 Color;
out vec3 seen;

void main()
{
    vec3 p = (World * vec4(Position, 1.0)).xyz;
    seen = mix(mix(_FogColor.rgb, _SkyColor.rgb, Color.r), _Light.rgb, Color.g);
    seen = pow(seen, vec3(1.0 + 4.0 * Color.b));
    gl_Position = ViewProjection * vec4(p - Origin, 1.0);
}

[fragment]
in vec3 seen;
out vec4 Result;

void main()
{
    Result = vec4(seen, 1.0);
}
