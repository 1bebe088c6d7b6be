// blend none, cull back, depth write
#include "bend.glsl"
#include "light.glsl"
// Stands where it is, however the world bends: what lies before the camera to be touched.

[vertex]
in vec3 Position;
in vec3 Normal;
in vec4 Color;
out vec3 seen;

void main()
{
    seen = litBy(lightOn(normalize(mat3(World) * Normal)), Color.rgb);
    gl_Position = inPicture((World * vec4(Position, 1.0)).xyz);
}

[fragment]
in vec3 seen;
out vec4 Result;

void main()
{
    Result = vec4(seen, 1.0);
}
